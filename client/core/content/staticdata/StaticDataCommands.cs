namespace Tessary.Client.Core.Content.StaticData;

/// <summary>For a feature that misses the data of a seasonal event.</summary>
public sealed class RedownloadAndApplyStaticDataCommand : Command;
