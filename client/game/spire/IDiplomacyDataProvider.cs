namespace Tessary.Client.Game.Spire;

public interface IDiplomacyDataProvider
{
    ISpireDiplomacyData? CurrentSpireDiplomacyData { get; }
}
