namespace Tessary.Client.Game.Spire.Map;

public enum SpireGateState
{
    Invalid,
    Inactive,

    /// <summary>Its time runs.</summary>
    Active,

    /// <summary>Its time is over, and the player can open it.</summary>
    Open,
    Completed,
}
