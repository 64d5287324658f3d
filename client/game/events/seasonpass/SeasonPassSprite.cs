namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Pictures that can differ from season to season.</summary>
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
