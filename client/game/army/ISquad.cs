namespace Tessary.Client.Game.Army;

public interface ISquad : IUnitConfigAware
{
    /// <summary>Negative in a squad that tells of a loss.</summary>
    int UnitsNum { get; set; }
}
