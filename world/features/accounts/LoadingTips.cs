namespace Tessary.World.Features;

internal static class LoadingTips
{
    public static LoadingTipsVO Record() => new()
    {
        tips =
        [
            "A building without a street to the Main Hall waits patiently, and does nothing else.",
            "Short orders yield the most per hour. Long ones let you sleep.",
            "Culture that nobody demands is not wasted: it raises your coins and supplies.",
            "Your scholars stop at ten knowledge points. Spend them before you leave.",
            "Upgrade the Main Hall to store more coins and supplies.",
            "Moving a building costs nothing. Cities are allowed to change their minds.",
            "Paved streets add culture without taking up any more room.",
            "Your land favors one good of each quality. Relics make it favor them more.",
        ],
    };
}
