using System.Security.Cryptography;
using Tessary.Api;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.World.Tests;

/// <summary>
/// Sends requests to the world without the game's client, as one player. An answer that cannot be decoded without complaints is
/// an error.
/// </summary>
public sealed class WireClient(string market) : IDisposable, IWireLog
{
    private readonly List<string> complaints = [];

    public HttpClient Http { get; } = new(new SocketsHttpHandler { UseProxy = false });

    public string Password { get; init; } = RandomNumberGenerator.GetHexString(64, lowercase: true);

    public MobileRegistrationResponseVO Guest { get; private set; } = new();

    public MobileGameLoginResponseVO Session { get; set; } = new();

    public string WorldUrl { get; set; } = "";

    /// <summary>Founds a city without an account, and logs in to its world.</summary>
    public async Task RegisterAsync(string? race = "humans")
    {
        Guest = (MobileRegistrationResponseVO)await MasterAsync(
            "register-guest", new GuestRegistrationRequestVO { password = Password, race = race });
        await EnterAsync(Guest.world, Guest.mid);
    }

    public async Task EnterAsync(LoginWorldVO world, string mid)
    {
        WorldUrl = world.url;
        Session =
            (MobileGameLoginResponseVO)await GateAsync("login", new MobileGameLoginRequestVO { worldId = world.id, mid = mid });
    }

    /// <summary>Calls the market, which is the login server of a country.</summary>
    public Task<AbstractVO> MasterAsync(string call, AbstractVO request) =>
        PostAsync($"{market}/mobile/mobilemaster/{call}", request);

    /// <summary>Sends the world a request about the session, such as a login.</summary>
    public Task<AbstractVO> GateAsync(string call, AbstractVO request) =>
        PostAsync($"{WorldUrl}/mobile/mobilegame/{call}", request);

    public async Task<List<T>> TableAsync<T>(MobileVersionResponseVO version, string name)
    {
        var file =
            await Http.GetByteArrayAsync($"{version.cdnUrl}/frontend/static/en_DK/{name}_{version.staticFiles[name]}.json");
        return Checked(WireJson.Deserialize<List<T>>(file, this));
    }

    public string Sign(params ServerRequest[] requests) =>
        new JsonServerRequestConverter(Session.csrfToken).ConvertServerRequest(requests);

    public async Task<byte[]> PostBatchAsync(string body, string? csrfToken = null)
    {
        var url = $"{WorldUrl}/game/json?h={csrfToken ?? Session.csrfToken}&lang=en_DK";
        using var request = new HttpRequestMessage(HttpMethod.Post, url)
        {
            Content = new StringContent(body),
            Headers = { { "sid", Session.sid } },
        };
        using var response = await Http.SendAsync(request);
        return await response.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync();
    }

    public List<ServerResponse> Decode(byte[] batch) => Checked(new JsonServerResponsesConverter(this).CreateResponses(batch))!;

    public async Task<List<ServerResponse>> SendAsync(params ServerRequest[] requests) =>
        Decode(await PostBatchAsync(Sign(requests)));

    /// <summary>Like <see cref="SendAsync"/>, but a refusal is an error.</summary>
    public async Task<List<ServerResponse>> DoAsync(params ServerRequest[] requests)
    {
        var reply = await SendAsync(requests);
        return reply.Find(each => each is ResponseExceptionServiceException or ResponseExceptionServiceRedirect) is { } refusal
            ? throw new InvalidOperationException(
                $"{requests.FirstOrDefault(each => each.RequestId == refusal.RequestId)}: {(refusal as ResponseExceptionServiceException)?.ResponseData.message}")
            : reply;
    }

    public async Task<TResponse> AskAsync<TResponse>(ServerRequest<TResponse> request) where TResponse : ServerResponse =>
        (await DoAsync(request)).OfType<TResponse>().Single();

    public async Task<StartupVO> StartupAsync() => (await AskAsync(new RequestStartupServiceGetData())).ResponseData;

    public async Task<Dictionary<string, int>> StockAsync() =>
        (await AskAsync(new RequestCityResourcesServiceGetResources())).ResponseData.resources;

    public void Dispose() => Http.Dispose();

    void IWireLog.Warning(string message) => complaints.Add(message);

    void IWireLog.Error(string message) => complaints.Add(message);

    void IWireLog.Breadcrumb(string message) => complaints.Add(message);

    private async Task<AbstractVO> PostAsync(string url, AbstractVO request)
    {
        using var response = await Http.PostAsync(url + "?lang=en_DK", new ByteArrayContent(WireJson.Serialize(request)));
        return Checked(
            WireJson.Deserialize<AbstractVO>(await response.EnsureSuccessStatusCode().Content.ReadAsByteArrayAsync(), this));
    }

    private T Checked<T>(T? decoded) =>
        complaints.Count == 0 && decoded is not null ? decoded : throw new InvalidDataException(string.Join("\n", complaints));
}
