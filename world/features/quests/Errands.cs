namespace Tessary.World.Features;

/// <summary>Quests that do not belong to the story. Players can decline them, and may get the same quest again later.</summary>
[SavedAs("Errands")]
internal sealed class Errands : QuestKind
{
    public static readonly QuestPlan[] All =
    [
        new(0, 1, "worker", "Spare Planks")
        {
            Text = "My cousin needs supplies for his barn. He pays late, but he pays.",
            Goals = [Goal.Gather(Resources.Supplies, 60)],
        },
        new(1, 1, "bard", "Tips for the Band")
        {
            Text = "The drummer has sold his drum. Collect a few coins before he sells the flute player.",
            Goals = [Goal.Gather(Resources.Money, 600)],
        },
        new(2, 1, "mentor", "Night School")
        {
            Text = "The scholars are restless. Give their knowledge something to chew on.",
            Goals = [Goal.Spend(Resources.Knowledge, 5)],
        },
        new(3, 1, "worker", "A Full Order Book")
        {
            Text = "Idle workshops grow moss. Keep them busy for a while.",
            Goals = [Goal.Fetch(Role.Workshop, 7)],
        },
        new(4, 1, "trader", "A Sample of Marble")
        {
            Text = "A lady in the capital wants a bath. A very heavy bath.",
            Goals = [Goal.Gather("marble", 8)],
        },
        new(5, 1, "general", "Fresh Recruits")
        {
            Text = "Half my men have colds and the other half are looking after them.",
            Goals = [Goal.Fetch(Role.Barracks, 10)],
        },
        new(6, 1, "bard", "Flowers, Please")
        {
            Text = "The square looks bare from where I play. Anything pretty will do.",
            Goals = [Goal.Beautify(2)],
        },
        new(7, 1, "worker", "Hammer Time")
        {
            Text = "My crew is bored. Finish two works, new ones or bigger ones.",
            Goals = [Goal.Build(2)],
        },
        new(8, 3, "trader", "The Steel Order")
        {
            Text = "Somebody ordered nine hundred horseshoes. He has no horse. I did not ask.",
            Goals = [Goal.Gather("steel", 12)],
        },
        new(9, 3, "trader", "A Load of Planks")
        {
            Text = "The shipwright is waiting. So is the sea.",
            Goals = [Goal.Gather("planks", 12)],
        },
        new(10, 2, "general", "Clear the Road")
        {
            Text = "The carters complain about the eastern road. So do the people who rob them.",
            Goals = [Goal.Win(4)],
        },
        new(11, 2, "mentor", "Visiting Hours")
        {
            Text = "Our neighbors are too proud to ask for help. Pretend that you were passing.",
            Goals = [Goal.Help(5)],
        },
        new(12, 3, "witch", "One for the Shelf")
        {
            Text = "A spell in the cupboard is worth two in the book.",
            Goals = [Goal.Fetch(Role.Academy, 2)],
        },
        new(13, 3, "trader", "Market Day")
        {
            Text = "Everyone is buying. Nobody knows why. Quick!",
            Goals = [Goal.Trade(60)],
        },
        new(14, 4, "herald", "One More Round")
        {
            Text = "The crowd calls for your city. Well, a boy did, and he has a loud voice.",
            Goals = [Goal.Joust(6)],
        },
        new(15, 1, "walter", "A Clock That Runs Backwards")
        {
            Text = "It only needs supplies. And a spring. It is always spring when it runs backwards, sooner or later.",
            Goals = [Goal.Gather(Resources.Supplies, 100)],
        },
        new(16, 2, "walter", "Odds and Ends")
        {
            Text = "I buy everything that nobody can explain. Trade me something. No, do not tell me what it is!",
            Goals = [Goal.Trade(20)],
        },
        new(17, 3, "mentor", "A Roof for the School")
        {
            Text = "It rains on the spelling books. The letters run, and nobody can catch them. Give what planks you can spare!",
            Goals = [Goal.Give("planks", 20)],
        },
    ];

    public override QuestPlan[] Plans => All;

    public override string Type => "normal";

    public override bool CanBeDeclined => true;

    public override string HeadlineOf(QuestPlan plan) => "A favor";

    public override List<Reward> RewardsOf(QuestUnderway quest) => Quests.WagesFor(quest);

    public override List<Reward> Finish(Turn turn, QuestUnderway quest)
    {
        turn.City.QuestsFinished++;
        return RewardsOf(quest);
    }
}
