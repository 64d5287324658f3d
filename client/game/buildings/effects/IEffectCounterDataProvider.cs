namespace Tessary.Client.Game.Buildings.Effects;

public interface IEffectCounterDataProvider
{
    /// <summary>The server's running count; 0 if it keeps none. No signal announces a change.</summary>
    int GetCounterForEffect(int effectConfigId);
}
