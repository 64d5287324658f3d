namespace Tessary.World.Features;

internal static class QuestGivers
{
    private static readonly (string Role, string Human, string Elf, string Thanks)[] Advisers =
    [
        ("mentor", "Aldous the Steward", "Ilvane the Elder", "You have a good heart and clean boots. I value both."),
        ("general", "Captain Brannock", "Warden Saeril", "At ease! And thank you."),
        ("trader", "Merchant Osric", "Faelen Farwalker", "A pleasure, as always. Mostly mine."),
        ("worker", "Foreman Tobb", "Rowan the Shaper", "Solid work. I have seen worse, and lived in it."),
        ("witch", "Hazel the Herbwife", "Sylve of the Mists", "It purrs. That means it worked."),
    ];

    /// <summary>Quest givers who are the same characters for humans and elves.</summary>
    private static readonly (string Role, string Id, string Name, string Thanks)[] Travellers =
    [
        ("bard", "humans_bard_female", "Fenja the Singer", "You shall have a verse for this. A short one."),
        ("storyteller", "humans_storyteller", "Grandmother Orla", "Much obliged. You know where to find me."),
        ("herald", "tournaments_herald", "Pip the Herald", "Much obliged. You know where to find me."),
        ("walter", "wonkywalter", "Wonky Walter", "Wonderful! I had forgotten what it was for."),
    ];

    public static string IdOf(string role, People people) =>
        Array.Find(Travellers, traveller => traveller.Role == role).Id ?? $"{people.Id}_{role}";

    public static string ThanksOf(string role) =>
        Array.Find(Travellers, traveller => traveller.Role == role).Thanks
        ?? Array.Find(Advisers, adviser => adviser.Role == role).Thanks;

    public static IEnumerable<QuestGiverVO> Records() =>
    [
        .. from people in People.Both
           from adviser in Advisers
           select new QuestGiverVO { id = $"{people.Id}_{adviser.Role}", name = people.Pick(adviser.Human, adviser.Elf) },
        .. Travellers.Select(traveller => new QuestGiverVO { id = traveller.Id, name = traveller.Name }),
    ];
}
