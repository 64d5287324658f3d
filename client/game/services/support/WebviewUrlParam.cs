namespace Tessary.Client.Game.Services.Support;

public sealed record WebviewUrlParam(string? Url)
{
    /// <summary>Opened when there is no <see cref="Url"/>.</summary>
    public string? FallbackUrl { get; init; }

    public bool ShouldForceExternalBrowser { get; init; }

    /// <summary>In a view inside the game, asks the site for the page without its own frame.</summary>
    public bool ShouldUseInline { get; init; }

    public bool ShouldShowCloseButton { get; init; }

    /// <summary>Called when the page has loaded, failed, closed or gone to the browser: at least once, maybe again.</summary>
    public Action? OnWebviewProcessDoneCallback { get; init; }
}
