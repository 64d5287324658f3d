namespace Tessary.Client.Core.Frame.Settings;

/// <summary>Where the province screen of one good puts its encounters.</summary>
public sealed class GoodProvinceData
{
    public string GoodType { get; init; } = "";

    public Vector2[] Positions { get; init; } = [];
}
