using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitConfig
{
    string Id { get; }

    PortraitUnlockType UnlockType { get; }

    /// <summary>Who may use it; <see cref="Race.All"/> for everybody.</summary>
    Race? Race { get; }

    /// <summary>The chapter of research that unlocks it.</summary>
    int TechSegment { get; }

    string GetName();

    string GetDescription();
}
