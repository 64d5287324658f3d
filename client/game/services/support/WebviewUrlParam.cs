namespace Tessary.Client.Game.Services.Support;

public sealed record WebviewUrlParam(string? Url)
{
    /// <summary>Opened when there is no <see cref="Url"/>.</summary>
    public string? FallbackUrl { get; init; }

    public bool ShouldForceExternalBrowser { get; init; }

    /// <summary>Asks the website for a page that fits into the game. Without effect in the system's browser.</summary>
    public bool ShouldUseInline { get; init; }

    public bool ShouldShowCloseButton { get; init; }

    /// <summary>Called when the page has loaded, failed, closed or gone to the browser: at least once, maybe again.</summary>
    public Action? OnWebviewProcessDoneCallback { get; init; }
}
