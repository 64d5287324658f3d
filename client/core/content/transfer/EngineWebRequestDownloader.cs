namespace Tessary.Client.Core.Content.Transfer;

/// <summary>A download that also fails if the HTTP status is 400 or higher.</summary>
public sealed class EngineWebRequestDownloader(string url) : HttpDownloader(url)
{
    public override bool IsError => base.IsError || ResponseCode >= 400;

    public override string? Error => base.IsError ? base.Error : IsError ? $"HTTP {ResponseCode}" : null;
}
