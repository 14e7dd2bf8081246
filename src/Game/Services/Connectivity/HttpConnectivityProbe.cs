namespace Quenvell.Game;

/// <summary>Requests the headers of a web address. Without an address, all services are on this machine and always available.</summary>
public sealed class HttpConnectivityProbe : IConnectivityProbe, IDisposable
{
    private readonly HttpClient _client = new() { Timeout = TimeSpan.FromSeconds(1) };
    private readonly Uri? _address;

    public HttpConnectivityProbe(Settings settings)
    {
        if (settings.Address.Length == 0) return;
        _address = new Uri(settings.Address);
        if (_address.Scheme != Uri.UriSchemeHttps) throw new ContentException($"The network is probed at an https address, not at {_address}.");
    }

    public async Task<bool> Ask()
    {
        if (_address is null) return true;
        using var request = new HttpRequestMessage(HttpMethod.Head, _address);
        using var response = await _client.SendAsync(request);
        return response.IsSuccessStatusCode;
    }

    public void Dispose() => _client.Dispose();

    public sealed class Settings
    {
        /// <summary>An https address that answers quickly and belongs to the game's services. Empty if there are none.</summary>
        public string Address { get; set; } = "";
    }
}
