namespace Tessary.Client.Core.Frame.Settings;

/// <summary>
/// The positions of the encounters on the screen of a province. Each province belongs to a trade good, such as crystal.
/// </summary>
public sealed class GoodProvinceData
{
    public string GoodType { get; init; } = "";

    public Vector2[] Positions { get; init; } = [];
}
