/*
 * Shows a production boost for one resource as a signed percentage. The number comes from the
 * constructor's factor and not from the configuration, so the row shows the same boost whichever
 * configuration it is given.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class ResourceProductionBoostInfoRow(ResourceType type, float boostFactor, IResourceModelDataProvider resources)
    : BuildingInfoRow
{
    public override string GetLabel() => this._("CH20|%s Production Boost: ", resources.GetResourceNameForResourceType(type));

    public override ResourceType? GetResourceType() => type;

    public override Sprite? GetResourceIcon() => Sprites.GetBoostedSpriteForResource(type);

    /// <summary>
    /// A fraction left after the percentage conversion goes up to the next whole percent, so 12.3
    /// becomes 13.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => (int)MathF.Ceiling(boostFactor.AsRoundedPercentage(4));

    protected override string FormatValue(int value, ICityEntityConfig config) => value.AsPercentageAmount(useSign: true);

    protected override bool IsBoosted() => true;
}
