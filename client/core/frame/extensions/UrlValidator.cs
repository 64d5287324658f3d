namespace Tessary.Client.Core.Frame.Extensions;

public static class UrlValidator
{
    /// <summary>Makes an address that has no web scheme an https one.</summary>
    public static string ValidateUrl(string url)
    {
        if (url.StartsWith("https:", StringComparison.Ordinal) || url.StartsWith("http:", StringComparison.Ordinal))
            return url;
        return url.StartsWith("//", StringComparison.Ordinal) ? $"https:{url}" : $"https://{url}";
    }
}
