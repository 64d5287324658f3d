namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Downloads and applies the static data of seasonal events again, for a feature that lacks some of this data.</summary>
public sealed class RedownloadAndApplyStaticDataCommand : Command;
