namespace Tessary.World.Features;

internal static class QuestGivers
{
    private static readonly (string Role, string Human, string Elf)[] Advisers =
    [
        ("mentor", "Aldous the Steward", "Ilvane the Elder"), ("general", "Captain Brannock", "Warden Saeril"),
        ("trader", "Merchant Osric", "Faelen Farwalker"), ("worker", "Foreman Tobb", "Rowan the Shaper"),
        ("witch", "Hazel the Herbwife", "Sylve of the Mists"),
    ];

    public static IEnumerable<QuestGiverVO> Records() =>
        from people in People.Both
        from adviser in Advisers
        select new QuestGiverVO { id = $"{people.Id}_{adviser.Role}", name = people.Pick(adviser.Human, adviser.Elf) };
}
