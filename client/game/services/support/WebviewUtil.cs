/*
 * Opens addresses either inside the game or in the system's browser. OpenUrl picks the address and
 * the place, and OpenInPanel shows it in a web view service that is created on first use and then
 * reused. The service lives in the current stage's state, so all methods here share it. Addresses
 * are logged without query and fragment.
 */
using Tessary.Client.Core.Libraries.WebView;

namespace Tessary.Client.Game.Services.Support;

/// <summary>Opens web pages on the node with the tag <see cref="WEBVIEWPANEL_TAG"/>, or else in the system's browser.</summary>
public static class WebviewUtil
{
    public const string WEBVIEWPANEL_TAG = "WebviewPanel";

    private const float CloseButtonPixelSize = 25;

    // Ignores scripts that fail to load, because the pages work without them.
    private const string IgnoredErrors = @"^https://[^?#]+\.js\b";

    /// <summary>
    /// Asking does not create the service: before the first page, the answer is false.
    /// </summary>
    public static bool IsWebviewOpen => Current.Service?.IsVisible() ?? false;

    private static State Current => Stage.Current.Get<State>();

    public static void OpenUrl(WebviewUrlParam param)
    {
        var isMissing = string.IsNullOrEmpty(param.Url);
        if (isMissing)
            ErrorTracking.RecordException("UrlNullOrEmpty", "Requested URL is null or empty");
        // The fallback replaces only a null or empty address. It is not used when a page fails to
        // load.
        var url = (isMissing ? param.FallbackUrl : param.Url) ?? "";
        // An empty address, a forced external browser or a missing panel each lead to the browser.
        if (url != "" && !param.ShouldForceExternalBrowser && Stage.Current.Scenes.FindByTag(WEBVIEWPANEL_TAG) is { } panel)
        {
            OpenInPanel(param.ShouldUseInline ? AsInline(url) : url, panel, param);
            return;
        }

        OpenUrlExternal(url);
        // The browser reports nothing back to the game, so the process counts as done at once.
        param.OnWebviewProcessDoneCallback?.Invoke();
    }

    public static void OpenUrlExternal(string? url)
    {
        Log.Info($"Opening Url: {WithoutSecrets(url)}");
        Stage.Current.Get<HostDevice>().OpenAddress(url);
    }

    public static void CloseWebView() => Current.Service?.CloseWebview();

    /// <summary>
    /// Removes the query and the fragment from an address for the log, because they may contain a secret token.
    /// </summary>
    internal static string? WithoutSecrets(string? url) => url?.Split('?', '#')[0];

    /// <summary>
    /// Inserts the parameter before the fragment, since text after "#" is not part of the query.
    /// "page?a=1#top" becomes "page?a=1&amp;inline=1#top", and "page#top" becomes
    /// "page?inline=1#top".
    /// </summary>
    private static string AsInline(string url)
    {
        var end = url.IndexOf('#') is >= 0 and var fragment ? fragment : url.Length;
        return url.Insert(end, url.AsSpan(0, end).Contains('?') ? "&inline=1" : "?inline=1");
    }

    private static void OpenInPanel(string url, Node panel, WebviewUrlParam param)
    {
        Log.Info($"Opening Url: {WithoutSecrets(url)}");
        var service = Current.Service ??= CreateService();
        // The service is reused, so each page needs its own callbacks. They are set before
        // opening, so that early events reach the right one.
        service.WebviewGameCallbacks = new WebviewGameCallbacks(service, param.OnWebviewProcessDoneCallback);
        if (!param.ShouldShowCloseButton)
        {
            service.OpenWebview(url, panel, visible: true);
            return;
        }

        var view = WebviewHelpers.GetRectTransformRect(panel);
        // Keeps the panel's position and changes only the size, to 25 by 25.
        var button = view with { Width = CloseButtonPixelSize, Height = CloseButtonPixelSize };
        service.OpenWebviewWithCloseButton(url, view, button, "X", new Color(1, 0, 0, 1), Color.White, visible: true);
    }

    private static WebviewService CreateService()
    {
        var service = new WebviewService();
        // The same keyword closes the view in WebviewGameCallbacks, so both must stay in step.
        service.SetKeysToCloseWebView([WebviewGameCallbacks.LogoutKeyword]);
        service.SetRegexToIgnoreErrors(IgnoredErrors);
        return service;
    }

    private sealed class State
    {
        public IWebviewService? Service { get; set; }
    }
}
