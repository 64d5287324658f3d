/*
 * Describes a portrait from a row of the static data. The unlock type and the race are converted
 * once, on construction. PortraitModel uses them with TechSegment to decide who may choose the
 * portrait.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitConfig
{
    string Id { get; }

    PortraitUnlockType UnlockType { get; }

    /// <summary>The race whose players can use the portrait. <see cref="Race.All"/> stands for all races.</summary>
    Race? Race { get; }

    /// <summary>The research chapter that unlocks the portrait.</summary>
    int TechSegment { get; }

    string GetName();

    string GetDescription();
}

public sealed class PortraitConfig(AvatarVO vo) : IPortraitConfig
{
    public string Id => vo.id;

    public PortraitUnlockType UnlockType { get; } = Parse(vo.type);

    public Race? Race { get; } = Race.RaceForString(vo.race);

    public int TechSegment => vo.techSegment;

    /// <summary>
    /// The same text for every portrait; only the pictures differ.
    /// </summary>
    public string GetName() => this._("PORTRAITS|Portrait");

    public string GetDescription() => this._("PORTRAITS|Once unlocked you can select this portrait in your profile.");

    /// <summary>
    /// The match is exact: "research" gives RESEARCH, while "Research" or null is reported and
    /// becomes NORMAL. Such a portrait is then offered without an unlock to players of its race.
    /// </summary>
    private static PortraitUnlockType Parse(string? type)
    {
        switch (type)
        {
            case "normal": return PortraitUnlockType.NORMAL;
            case "unlock": return PortraitUnlockType.UNLOCK;
            case "research": return PortraitUnlockType.RESEARCH;
            case "race_and_research": return PortraitUnlockType.RACE_AND_RESEARCH;
            default:
                ErrorTracking.RecordException("UnknownPortraitType", type ?? "");
                return PortraitUnlockType.NORMAL;
        }
    }
}
