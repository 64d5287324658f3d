namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>What an embedded web view is told before its first page.</summary>
/// <param name="KeysToCloseWebView">Words in an address that close the view.</param>
public sealed record WebviewOptions(
    bool IgnoreErrorsAfterClosing = false, IReadOnlyList<string>? KeysToCloseWebView = null, string? RegexToIgnoreErrors = null);
