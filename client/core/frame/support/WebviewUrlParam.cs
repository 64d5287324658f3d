namespace Tessary.Client.Core.Frame.Support;

public sealed record WebviewUrlParam(string? Url)
{
    /// <summary>Opened when there is no <see cref="Url"/>.</summary>
    public string? FallbackUrl { get; init; }

    /// <summary>Called once the page has been handed over, or has turned out not to be one.</summary>
    public Action? OnWebviewProcessDoneCallback { get; init; }
}
