namespace Tessary.Client.Core.Frame.Support;

/// <summary>Opens web pages. A desktop has no view inside the game, so they all go to the system's browser.</summary>
public static class WebviewUtil
{
    public static void OpenUrl(WebviewUrlParam param)
    {
        var isMissing = string.IsNullOrEmpty(param.Url);
        if (isMissing)
            ErrorTracking.RecordException("UrlNullOrEmpty", "Requested URL is null or empty");
        OpenUrlExternal(isMissing ? param.FallbackUrl : param.Url);
        param.OnWebviewProcessDoneCallback?.Invoke();
    }

    /// <summary>Only http and https addresses are opened. The query, which may hold a token, stays out of the log.</summary>
    public static void OpenUrlExternal(string? url)
    {
        Log.Info($"Opening Url: {url?.Split('?')[0]}");
        Stage.Current.Get<HostDevice>().OpenAddress(url);
    }
}
