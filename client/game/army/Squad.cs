namespace Tessary.Client.Game.Army;

public sealed class Squad(IUnitConfig unitConfig, int size) : ISquad
{
    public IUnitConfig UnitConfig { get; set; } = unitConfig;
    public int UnitsNum { get; set; } = size;

    public override string ToString() => $"unitConfig: {UnitConfig}, size: {UnitsNum}";
}
