namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The pictures that every season brings in a look of its own.</summary>
public enum SeasonPassSprite
{
    Level,
    Banner,
    Xp,
    WindowBackgroundLeft,
    WindowBackgroundRight,
    Gradient,
    QuestCardBackground,
    QuestCardBackgroundActive,
    ParticlePetal,
    BlessingSpellBG,
    BlessingSpell,
    BlessingSpellMiddle,
    BlessingChestBg,
    IconSeasonBlessing,
}
