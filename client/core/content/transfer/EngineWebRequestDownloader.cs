namespace Tessary.Client.Core.Content.Transfer;

/// <summary>A download for which an error status is a failure too.</summary>
public sealed class EngineWebRequestDownloader(string url) : HttpDownloader(url)
{
    public override bool IsError => base.IsError || ResponseCode >= 400;

    public override string? Error => base.IsError ? base.Error : IsError ? $"HTTP {ResponseCode}" : null;
}
