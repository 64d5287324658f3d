namespace Tessary.Client.Game.Model.Players;

public interface IOwnPlayerModelDataProvider
{
    /// <summary>None until the start-up data is in.</summary>
    Race? Race { get; }
}
