/*
 * Posts a conversation as JSON to the address in the settings and returns the text of the first
 * choice in the reply. The settings are looked up once, on construction, so a changed key, address
 * or model needs a new instance. Complete turns a refused, unreadable, unreachable or late reply
 * into a logged warning and null, so callers test for null instead of catching these.
 */
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Sends messages to any chat completion service, with the player's own key.</summary>
public sealed class ChatService : IChatCompletionClient, IDisposable
{
    /// <summary>
    /// In bytes, so 1,048,576. A longer reply makes SendAsync throw HttpRequestException, which
    /// ends as null.
    /// </summary>
    private const int LongestAnswer = 1 << 20;

    private readonly ChatServiceSettings _settings;
    private readonly ILogger<ChatService> _logger;
    private readonly HttpClient _client;

    /// <summary>
    /// With redirects off, a 3xx status counts as a refusal, and the request isn't repeated at
    /// another address.
    /// </summary>
    public ChatService(HostFolders folders, ILogger<ChatService> logger)
        : this(
            ChatServiceSettings.Find(folders.Settings, Environment.GetEnvironmentVariable, logger), new HttpClientHandler { AllowAutoRedirect = false }, logger)
    {
    }

    internal ChatService(ChatServiceSettings settings, HttpMessageHandler handler, ILogger<ChatService> logger)
    {
        (_settings, _logger) = (settings, logger);
        _client = new HttpClient(handler) { Timeout = TimeSpan.FromSeconds(30), MaxResponseContentBufferSize = LongestAnswer };
    }

    public bool IsSetUp => _settings.Key.Length > 0;

    public async Task<string?> Complete(IReadOnlyList<ChatMessage> messages, float temperature)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, _settings.Address)
        {
            Content = JsonContent.Create(new { model = _settings.Model, temperature, messages }),
        };
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", _settings.Key);
        try
        {
            using var response = await _client.SendAsync(request);
            if (response.IsSuccessStatusCode) return AnswerIn(await response.Content.ReadFromJsonAsync<JsonElement>());
            _logger.LogWarning("The chat service refuses to answer: {Status}", (int)response.StatusCode);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or KeyNotFoundException)
        {
            _logger.LogWarning("The chat service gives an answer that can't be read.");
        }
        catch (HttpRequestException exception)
        {
            _logger.LogWarning("The chat service can't be reached: {Reason}", exception.HttpRequestError);
        }
        catch (TaskCanceledException)
        {
            // The timeout of 30 seconds arrives as this exception, as no cancellation token is
            // passed in.
            _logger.LogWarning("The chat service does not answer.");
        }

        return null;
    }

    public void Dispose() => _client.Dispose();

    /// <summary>
    /// An empty list of choices yields an element of kind Undefined, hence null without a warning.
    /// A missing property or a wrong kind throws, and Complete catches that.
    /// </summary>
    private static string? AnswerIn(JsonElement response) =>
        response.GetProperty("choices").EnumerateArray().FirstOrDefault() is { ValueKind: JsonValueKind.Object } choice
            ? choice.GetProperty("message").GetProperty("content").GetString()
            : null;
}
