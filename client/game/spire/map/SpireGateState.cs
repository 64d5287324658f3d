namespace Tessary.Client.Game.Spire.Map;

public enum SpireGateState
{
    Invalid,
    Inactive,

    /// <summary>The gate's waiting time is counting down.</summary>
    Active,

    /// <summary>The waiting time is over, and the player can open the gate.</summary>
    Open,
    Completed,
}
