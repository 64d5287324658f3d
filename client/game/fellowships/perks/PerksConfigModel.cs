namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class PerksConfigModel : InvalidatableModel, IPerksConfigModelDataProvider, IPerksConfigModelSetter
{
    private IReadOnlyList<IPerkConfig> perks = [];

    public IReadOnlyList<IPerkConfig> GetPerks() => perks;

    public void SetPerks(IEnumerable<IPerkConfig> perks) => this.perks = [.. perks.OrderBy(perk => perk.Order)];

    public override void Invalidate() => perks = [];
}
