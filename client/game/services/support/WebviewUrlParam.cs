namespace Tessary.Client.Game.Services.Support;

public sealed record WebviewUrlParam(string? Url)
{
    /// <summary>The address that is opened if <see cref="Url"/> is null or empty.</summary>
    public string? FallbackUrl { get; init; }

    public bool ShouldForceExternalBrowser { get; init; }

    /// <summary>Requests the page's in-game version from the website. Has no effect in the system's browser.</summary>
    public bool ShouldUseInline { get; init; }

    public bool ShouldShowCloseButton { get; init; }

    /// <summary>
    /// Called when the page is loaded, cannot be loaded, is closed, or is opened in the system's browser. May be called
    /// repeatedly.
    /// </summary>
    public Action? OnWebviewProcessDoneCallback { get; init; }
}
