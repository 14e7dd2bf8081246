/*
 * Checks how the chat service talks to its web endpoint and where its settings may get a key from.
 * `RecordedWeb` takes the place of the network: it keeps the authorization header and body of the
 * request and then gives a prepared response or fails. The settings tests write a file with chosen
 * permissions into a temporary folder, which is deleted after each test. Both share a log, so that
 * warnings can be searched for the key.
 */
using System.Net;
using System.Text.Json;

namespace Quenvell.Tests;

public sealed class ChatServiceTest : IDisposable
{
    private const string Key = "sk-0123456789";

    private readonly RecordedLog _log = new();
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Only a well-formed reply gives text. An empty list, a wrong JSON type, HTML, a refusal and a
    /// missing network (null status) must all end in null and not in an exception.
    /// </summary>
    [Theory]
    [InlineData(HttpStatusCode.OK, """{"choices":[{"message":{"role":"assistant","content":"Hi!"}}]}""", "Hi!")]
    [InlineData(HttpStatusCode.OK, """{"choices":[]}""", null)]
    [InlineData(HttpStatusCode.OK, """{"choices":"none"}""", null)]
    [InlineData(HttpStatusCode.OK, "<html>", null)]
    [InlineData(HttpStatusCode.Unauthorized, "no such key: " + Key, null)]
    [InlineData(null, "", null)]
    public async Task Sends_the_talk_with_the_key_and_reads_the_answer(HttpStatusCode? status, string response, string? answer)
    {
        using var web = new RecordedWeb(status, response);
        using var service = new ChatService(new ChatServiceSettings { Key = Key }, web, _log.CreateLogger<ChatService>());
        Assert.Equal(answer, await service.Complete([new ChatMessage(ChatAIRoleEnum.User, "Hello")], 0.6f));
        // Holds for the failing cases too, since the request is recorded before the response is
        // chosen.
        Assert.Equal("Bearer " + Key, web.Authorization);
        Assert.Equal("""[{"role":"user","content":"Hello"}]""", JsonDocument.Parse(web.Body).RootElement.GetProperty("messages").GetRawText());
        // The refusal's body repeats the key, so a warning that quoted the response as it came
        // would fail here.
        Assert.DoesNotContain(_log.Warnings, static line => line.Contains(Key, StringComparison.Ordinal));
    }

    /// <summary>
    /// The key is used only if both conditions hold: nobody but the owner can read the file, and
    /// the address is https. The second and third case break one condition each and expect an empty
    /// key.
    /// </summary>
    [Theory]
    [InlineData(UnixFileMode.UserRead, "https://example.org", true)]
    [InlineData(UnixFileMode.UserRead, "http://example.org", false)]
    [InlineData(UnixFileMode.UserRead | UnixFileMode.OtherRead, "https://example.org", false)]
    public void The_key_is_read_from_a_file_of_the_player_alone(UnixFileMode mode, string address, bool isUsed)
    {
        // Unix file modes can't be set on Windows, where `File.SetUnixFileMode` throws.
        if (OperatingSystem.IsWindows()) return;
        var file = Path.Combine(_folder, "chat-service.json");
        File.WriteAllText(file, JsonSerializer.Serialize(new { Key, Address = address }));
        File.SetUnixFileMode(file, mode);
        // The lookup passed in answers null to everything, so the key can come only from the file.
        Assert.Equal(isUsed ? Key : "", ChatServiceSettings.Find(_folder, static _ => null, _log.CreateLogger<ChatService>()).Key);
    }

    private sealed class RecordedWeb(HttpStatusCode? status, string response) : HttpMessageHandler
    {
        public string Authorization { get; private set; } = "";

        public string Body { get; private set; } = "";

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Authorization = $"{request.Headers.Authorization}";
            // Read while the request is being sent, so that the test can look at the text after
            // the service is done with the request.
            Body = await request.Content!.ReadAsStringAsync(cancellationToken);
            if (status is null) throw new HttpRequestException("There is no network.");
            return new HttpResponseMessage(status.Value) { Content = new StringContent(response, null, "application/json") };
        }
    }
}
