namespace Tessary.Client.Game.Social.Portraits;

public enum PortraitUnlockType
{
    /// <summary>Available from the start.</summary>
    NORMAL,

    /// <summary>Won as a reward.</summary>
    UNLOCK,
    RESEARCH,
    RACE_AND_RESEARCH,
}
