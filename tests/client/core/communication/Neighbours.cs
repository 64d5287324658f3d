/*
 * Answers the interfaces that the communication layer calls, without implementing any of them.
 * Play makes a proxy for an interface and binds it in the container; the proxy passes a call on to
 * the member of Neighbours that has the same name. Tests set the plain switches, such as
 * HasNetworkConnection, and read back what the layer did, such as IsBlocked or Popups. All proxies
 * made by one Neighbours share this state.
 */
using System.Reflection;
using Tessary.Api;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Tests.Core.Communication;

/// <summary>Plays the features around the communication layer, each through the few members that the layer uses.</summary>
public sealed class Neighbours
{
    public bool IsLoggedIn { get; set; } = true;

    public bool IsStartupProcessed { get; set; }

    public bool HasNetworkConnection { get; set; } = true;

    public bool IsScriptActive { get; set; }

    public bool IsScriptFinished { get; set; }

    /// <summary>The switch of the fake backend.</summary>
    public bool IsActive { get; set; }

    public Action<ServerRequest> Faked { get; set; } = _ => { };

    public bool IsBlocked { get; private set; }

    public bool IsRetryPopupOpen { get; private set; }

    public List<string> Popups { get; } = [];

    public void Play<T>(Container container) where T : class
    {
        var proxy = DispatchProxy.Create<T, Forwarder>();
        ((Forwarder)(object)proxy).Target = this;
        container.Bind<T>().ToInstance(proxy);
    }

    public bool IsLoggedIntoWorld() => IsLoggedIn;

    public void Show() => IsBlocked = true;

    public void ShowImmediate() => IsBlocked = true;

    public void Hide() => IsBlocked = false;

    public void Open() => IsRetryPopupOpen = true;

    public void Close() => IsRetryPopupOpen = false;

    /// <summary>
    /// Trim keeps the note tidy for a null error: only "fatal" remains.
    /// </summary>
    public void OpenUnrecoverableErrorPopup(IError? error) =>
        Popups.Add($"fatal {error?.GetType().Name} {error?.ErrorCode}".Trim());

    public void OpenGenericErrorPopup(ErrorPopupConfiguration config) => Popups.Add($"{config.Title}: {config.Content}");

    public bool IsEnabled(ServerRequest request) => IsActive && request.GetServiceName() != "LogService";

    public void FakeRequest(ServerRequest request) => Faked(request);

    private class Forwarder : DispatchProxy
    {
        public Neighbours Target { get; set; } = null!;

        /// <summary>
        /// Matches by name alone, so the member must be public and must not be overloaded. Property
        /// reads arrive as methods such as get_IsActive and are found in the same way.
        /// DoNotWrapExceptions lets an exception from Faked reach the caller as it was thrown.
        /// </summary>
        protected override object? Invoke(MethodInfo? method, object?[]? arguments) =>
            typeof(Neighbours).GetMethod(method!.Name)!.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
