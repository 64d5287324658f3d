namespace Tessary.Client.Core.Frame.Extensions;

public static class UrlValidator
{
    /// <summary>Adds "https://" to an address that starts with neither "http:" nor "https:".</summary>
    public static string ValidateUrl(string url)
    {
        if (url.StartsWith("https:", StringComparison.Ordinal) || url.StartsWith("http:", StringComparison.Ordinal))
            return url;
        return url.StartsWith("//", StringComparison.Ordinal) ? $"https:{url}" : $"https://{url}";
    }
}
