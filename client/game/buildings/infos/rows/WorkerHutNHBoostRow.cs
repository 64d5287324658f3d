using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>The places in the builders' hut, and which of them neighbours help.</summary>
public sealed class WorkerHutNHBoostRow : BuildingInfoRow
{
    public override bool ShouldBeShown() => true;

    public override Template? GetMediator() => Stage.Current.Assets.Load<Template>("BuildingInfoRows/WorkerNHBoostRow");

    public override string GetLabel() => "";

    public override ResourceType? GetResourceType() => null;

    protected override int GetInternalValue(ICityEntityConfig config) => 0;
}
