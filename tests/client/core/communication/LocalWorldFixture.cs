/*
 * Starts a world in a temporary folder and connects the client's own transports to it.
 * LogInAsNewGuest registers a guest, logs in to the world named in the answer and starts the
 * transport with that session; from then on Ask sends a request and returns its response. Calls
 * before the login take another path, through Call and its Caller, as there is no session yet.
 * ReplaceWorld restarts the server on the same folder and port.
 */
using Tessary.Api;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.World;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>The real transports against the real world, logged in as a new guest.</summary>
public abstract class LocalWorldFixture : CommunicationFixture, IAsyncLifetime
{
    private readonly string folder = Directory.CreateTempSubdirectory("tessary-world-").FullName;

    protected LocalWorld World { get; private set; } = null!;

    protected MobileRegistrationResponseVO Guest { get; private set; } = null!;

    public async ValueTask InitializeAsync() => World = await LocalWorld.StartAsync(new() { DataFolder = folder, Seed = 1 });

    /// <summary>
    /// The client goes first, while its world still answers, and the folder last, once the world no
    /// longer writes to it.
    /// </summary>
    public async ValueTask DisposeAsync()
    {
        Dispose();
        await World.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Ends the world and starts another on its port, which knows only what the first had written to disk.</summary>
    protected void ReplaceWorld(Action meanwhile)
    {
        // The port is read while the old world is still there; keeping it lets the client reach
        // the new world under the address it knows.
        var options = new WorldOptions { DataFolder = folder, Port = new Uri(World.Address).Port, Seed = 1 };
        // Blocks the test thread on purpose. Task.Run keeps the continuations off the test's
        // synchronization context, where they would wait for the thread that is blocked here.
        Task.Run(() => World.DisposeAsync().AsTask()).Wait();
        meanwhile();
        World = Task.Run(() => LocalWorld.StartAsync(options)).Result;
    }

    protected void LogInAsNewGuest()
    {
        // Each step needs the one before: the login takes the world and mid from the registration,
        // and the transport takes the token and sid from the login.
        Guest = Call<MobileRegistrationResponseVO>(
            $"{World.Address}/mobile/mobilemaster/register-guest",
            new GuestRegistrationRequestVO { password = "guest-secret", race = "humans" });
        var session = Call<MobileGameLoginResponseVO>(
            $"{Guest.world.url}/mobile/mobilegame/login",
            new MobileGameLoginRequestVO { worldId = Guest.world.id, mid = Guest.mid });
        Transport.Initialize($"{Guest.world.url}/game/json", session.csrfToken, session.sid, Locale.en_DK);
    }

    /// <summary>A call before the world login, with two silent retries.</summary>
    protected T Call<T>(string url, AbstractVO request) where T : AbstractVO
    {
        var caller = Container.Create<Caller<T>>();
        // The caller serves the retryer twice, as the way to send a try and as the one who is told
        // the result. The dependencies must be injected before sending starts.
        var retryer = new PreLoginHttpRequestRetryer<T, Server, int>(null, caller.Send, request, new Server(url), 0, caller);
        Container.Inject(retryer);
        retryer.StartSending();
        Host.RunUntil(() => caller.Answer is not null);
        return caller.Answer!;
    }

    protected TResponse Ask<TResponse>(ServerRequest<TResponse> request) where TResponse : ServerResponse
    {
        // Subscribes before sending, so the response cannot be missed. "success" is the text for
        // exactly one request that went well; two would read "success, success".
        var responses = Collect<TResponse>();
        Assert.Equal("success", Finish(Send(null, request)));
        return responses[0];
    }

    /// <summary>
    /// Runs the host until all has ended, and returns either the successes or the name of the
    /// error.
    /// </summary>
    protected string Finish(Outcome outcome)
    {
        Host.RunUntil(() => outcome.IsOver);
        return outcome.ToString();
    }

    private sealed record Server(string Url, Locale Locale = Locale.en_DK) : IServer;

    private sealed class Caller<T> : HttpRequestBase, IPreloginRequestCallback<T, Server, int> where T : AbstractVO
    {
        public T? Answer { get; private set; }

        public void Send(
            AbstractVO value, Server server, IPreloginRequestCallback<T, Server, int> report, ITimeoutSettings limit, int param)
        {
            var text = WireJson.SerializeToString(value, ClassTagPosition.Last);
            SendRequest(text, $"{server.Url}?lang={server.Locale}", "", OnReply, limit);

            void OnReply(HttpPost post, HttpReply? reply)
            {
                // No reply at all counts as a timeout. A reply must hold exactly T, so an
                // exception object sent by the server fails the test here instead of passing as an
                // answer.
                if (reply is null)
                    report.OnError(new TimeOutError(post.Text, post.Timeout), server, param);
                else
                    report.OnSuccess(Assert.IsType<T>(WireJson.Deserialize<AbstractVO>(reply.Body)), server, param);
            }
        }

        public void OnSuccess(T responseVO, Server server, int param) => Answer = responseVO;

        /// <summary>
        /// Accepts only errors that a retry may cure. Answer stays null, so Call goes on waiting.
        /// </summary>
        public void OnError(IError lastError, Server server, int param) => Assert.True(lastError.IsRetryable);
    }
}
