/*
 * Supplies fixed names and texts as new value objects: quest givers, avatars and loading tips.
 * Quest givers come from crossing both peoples with one list of advisers. Avatars take their id
 * from PortraitOf, so an avatar and a lookup of its people's portrait agree.
 */
namespace Tessary.World.Catalogue;

/// <summary>The faces and voices of the game.</summary>
internal static class Lore
{
    /// <summary>
    /// Each row gives one quest giver to each people, under the name in that people's column.
    /// </summary>
    private static readonly (string Role, string Human, string Elf)[] Advisers =
    [
        ("mentor", "Aldous the Steward", "Ilvane the Elder"), ("general", "Captain Brannock", "Warden Saeril"),
        ("trader", "Merchant Osric", "Faelen Farwalker"), ("worker", "Foreman Tobb", "Rowan the Shaper"),
        ("witch", "Hazel the Herbwife", "Sylve of the Mists"),
    ];

    public static string PortraitOf(People people) => people.Pick("portraitIdHumans", "portraitIdQueen");

    /// <summary>
    /// The id joins people and role, so a role listed twice would give two quest givers of one
    /// people the same id. The query is lazy: enumerating it again makes new objects.
    /// </summary>
    public static IEnumerable<QuestGiverVO> QuestGivers() =>
        from people in People.Both
        from adviser in Advisers
        select new QuestGiverVO { id = $"{people.Id}_{adviser.Role}", name = people.Pick(adviser.Human, adviser.Elf) };

    public static IEnumerable<AvatarVO> Portraits() =>
        People.Both.Select(
            people => new AvatarVO { id = PortraitOf(people), type = "normal", race = people.Id, techSegment = 1 });

    public static LoadingTipsVO LoadingTips() => new()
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
            "Your land favours one good of each quality. Relics make it favour them more.",
        ],
    };
}
