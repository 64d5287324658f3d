namespace Tessary.World.Features;

/// <summary>The story's quests in the first five chapters. They introduce new players to the parts of the game.</summary>
internal static class StoryBegins
{
    public static readonly QuestPlan[] Quests =
    [
        new(10, 1, "worker", "A Roof for Everyone")
        {
            Text = "People keep arriving with a bundle under one arm and hope under the other. Give them somewhere to put both.",
            Thanks = "Listen to that! Somebody is already complaining about the neighbors. We are a town.",
            Goals = [Goal.Own("Residential", 3)],
            Extra = [Reward.Of(Resources.Premium, 10)],
        },
        new(20, 1, "mentor", "Small Change")
        {
            Text = "Every home puts a few coins aside for the city. They will not walk to the hall by themselves, so go round and collect them.",
            Thanks = "Count them twice. Not because I doubt you: it is simply a pleasure.",
            Goals = [Goal.Harvest(Role.Residence, 1)],
        },
        new(30, 1, "worker", "Busy Hands")
        {
            Text = "A town without workshops is a picnic. Build a second one, and let us hear some hammers.",
            Thanks = "Ah, hammers! Like birdsong, but useful.",
            Goals = [Goal.Own("Workshop", 2)],
        },
        new(40, 1, "worker", "Something to Do")
        {
            Text = "The benches are ready, and my people are leaning on them. Give them three orders. Short ones bring the most for each hour, long ones let you sleep.",
            Thanks = "See? Not one of them is leaning now. Well, Wilf is. Wilf always leans.",
            Goals = [Goal.Order(Role.Workshop, 3)],
        },
        new(50, 1, "mentor", "Bread on the Table")
        {
            Text = "What the workshops make must also be fetched. Bring the supplies in before the mice hold a council about them.",
            Thanks = "The mice have adjourned. Well done.",
            Goals = [Goal.Gather(Resources.Supplies, 8)],
            Extra = [Reward.Of(Resources.Knowledge, 1)],
        },
        new(60, 1, "bard", "Something to Look At")
        {
            Text = "I tried to write a song about your town. What rhymes with mud? Put up something beautiful, and spare us both.",
            Thanks = "Now that is worth a verse. Perhaps even a chorus.",
            Goals = [Goal.Own("Culture1", 3)],
            Extra = [Reward.Of(Resources.Knowledge, 5)],
        },
        new(70, 1, "mentor", "A Curious Mind")
        {
            Text = "Your scholars hand me one good idea an hour, and then forget where they put it. Spend what they know on research before they know it twice.",
            Thanks = "You can hear them thinking. It sounds a little like a kettle.",
            Goals = [Goal.Spend(Resources.Knowledge, 3)],
            Extra = [Reward.Of(Resources.Knowledge, 3)],
        },
        new(80, 1, "worker", "Stairs Are Cheaper Than Land")
        {
            Text = "You can build sideways until you meet a bear. Or you can build upwards. Raise two homes, and more families fit on the same street.",
            Thanks = "Upstairs they can see the sunrise. Downstairs they can hear them enjoying it.",
            Goals = [Goal.Own("Residential", 3, level: 2)],
            Extra = [Reward.Of(Resources.Knowledge, 3), Reward.Of(Resources.Money, 2000), Reward.Of(Resources.Supplies, 300)],
        },
        new(90, 1, "mentor", "New Ideas")
        {
            Text = "Knowledge alone builds nothing. Finish a technology and pay what it asks, and tomorrow we can do what we could not do today.",
            Thanks = "I never doubted it. I doubted it a little. It has passed.",
            Goals = [Goal.Learn(1)],
            Extra = [Reward.Of(Resources.Knowledge, 3), Reward.Of(Resources.Money, 2000)],
        },
        new(110, 1, "general", "Beyond the Last House")
        {
            Text = "The map in the hall ends where the cook spilled soup on it. Send out a scout. I should like to know what is under the soup.",
            Thanks = "Hills, woods, and somebody who waved. Or threatened. The scout was far away.",
            Goals = [Goal.Scout(2)],
            Extra = [Reward.Of("marble", 20), Reward.Of(Resources.Supplies, 400)],
        },
        new(120, 1, "general", "Friend or Foe")
        {
            Text = "Whoever lives out there has relics and no manners. Bargain with them or fight them, I have a speech for both.",
            Thanks = "A fine encounter. I only needed half the speech.",
            Goals = [Goal.Win(3)],
            Extra = [Reward.Of("relic_marble", 1), Reward.Of(Resources.Knowledge, 3), Reward.Of(Resources.Supplies, 400),
                Reward.Of("marble", 20)],
        },
        new(130, 1, "trader", "Stone of Our Own")
        {
            Text = "There is marble under your feet, friend, and you have been walking on it for free. Open a quarry. The land here favors it, so it yields more than anywhere else.",
            Thanks = "Beautiful. Cold, heavy and beautiful, like my aunt.",
            Goals = [Goal.Own("Marble")],
            Extra = [Reward.Of("marble", 20), Reward.Of(Resources.Knowledge, 3), Reward.Of(Resources.Supplies, 300)],
        },
        new(150, 1, "general", "The Town Watch")
        {
            Text = "At present the city is guarded by a dog, and the dog is on holiday. Build barracks.",
            Thanks = "Three recruits already. One of them is the dog.",
            Goals = [Goal.Own("Barracks")],
            Extra = [Reward.Of(Resources.Knowledge, 3), Reward.Of(Resources.Supplies, 300)],
        },
        new(160, 1, "general", "Left, Right, Other Left")
        {
            Text = "A barracks without troops is a drafty inn. Train some. They can learn which foot is which on the way.",
            Thanks = "They march! In several directions, but with conviction.",
            Goals = [Goal.Order(Role.Barracks, 10)],
            Extra = [Reward.Of(Resources.Knowledge, 3), Reward.Of(Resources.Money, 2000)],
        },
        new(170, 1, "worker", "Elbow Room")
        {
            Text = "Every time I turn round with a ladder, somebody loses a hat. We need more land. Research earns us some, and so does every province we complete: place it from the buildings menu.",
            Thanks = "Look at all that grass. I shall put a wall on it at once.",
            Goals = [Goal.Expand(1)],
            Extra = [Reward.Of(Resources.Knowledge, 4), Reward.Of(Resources.Money, 3000), Reward.Of("marble", 20)],
        },
        new(180, 1, "mentor", "Turning the Page")
        {
            Text = "I have written down all that our town can do. It fills one chapter. I bought a thick book, so please carry on. There is a Tome of Trade in it for you.",
            Thanks = "Chapter two! I have sharpened three quills and lost two.",
            Goals = [Goal.Reach(2)],
            Extra = [Reward.Kit("tome_trade")],
        },
        new(140, 2, "trader", "The First Cartload")
        {
            Text = "A quarry is only a hole until something comes out of it. Bring me proof that it is a business.",
            Thanks = "That, my friend, is the sound of a price being made.",
            Goals = [Goal.Gather("marble", 6)],
        },
        new(190, 2, "trader", "An Open Counter")
        {
            Text = "Everybody has too much of something. Usually of the wrong thing. Build me a trading post, and I shall turn that into money.",
            Thanks = "A counter, a scale and a bell. I could weep. I shall invoice you for the tears.",
            Goals = [Goal.Own("Trader")],
        },
        new(200, 2, "trader", "A Fair Deal")
        {
            Text = "Somewhere a neighbor is sitting on exactly what you need, and wants what you have in the cellar. Take an offer, or make one.",
            Thanks = "Both sides think they won. That is how you recognize a good trade.",
            Goals = [Goal.Trade(10)],
        },
        new(210, 2, "worker", "Stone, Steel or Timber")
        {
            Text = "The mason wants more stone, the smith says steel, the carpenter says planks. Nobody speaks to anybody. Build for one of them, and I shall bring the others a cake.",
            Thanks = "It was a good cake. They are friends again.",
            Goals = [Goal.Own("Marble", 2), Goal.Own("Steel"), Goal.Own("Planks")],
            IsChoice = true,
        },
        new(220, 2, "bard", "Water Music")
        {
            Text = "A town square needs something that splashes. It gives lovers a place to meet and children a place to fall in.",
            Thanks = "Two engagements and eleven wet children. On the first day!",
            Goals = [Goal.Own("Culture2")],
            Extra = [Reward.Pool("surprise")],
        },
        new(230, 2, "mentor", "Good Neighbors")
        {
            Text = "The city next to ours is short of hands. Lend them yours for an afternoon. They will remember it, and so will I.",
            Thanks = "They sent a pie. It is a very good pie, as far as anyone can tell by now.",
            Goals = [Goal.Help(3)],
        },
        new(100, 2, "mentor", "A Bigger Hall")
        {
            Text = "The coins are stacked on the stairs and the supplies on the coins. Enlarge the main hall, or somebody will sit on our winter.",
            Thanks = "Room at last. I have found my other slipper.",
            Goals = [Goal.Own("Townhall", 1, level: 2)],
        },
        new(240, 2, "worker", "Dry Feet")
        {
            Text = "I lost a boot in Main Street this morning. It had a foot in it, luckily mine. Pave a little, would you?",
            Thanks = "Clip, clop! Even the donkey walks taller.",
            Goals = [Goal.Own("Cobbled", 6)],
        },
        new(250, 2, "mentor", "The More, the Merrier")
        {
            Text = "No city stands alone for long. Join a fellowship, or found one. Many hands, and somebody else to do the washing-up.",
            Thanks = "They have a song and a flag. You need not sing it.",
            Goals = [Goal.Belong()],
            Extra = [Reward.Of(Resources.Premium, 25)],
        },
        new(260, 2, "general", "The Long Way Round")
        {
            Text = "Where the map goes, the relics are, and where the relics are, your manufactories grow. March on.",
            Thanks = "I have named a hill after you. It is quite a round hill. No offense.",
            Goals = [Goal.Scout(6), Goal.Win(10)],
        },
        new(270, 2, "worker", "Upper Floors")
        {
            Text = "People ask for a view. I tell them the view costs extra. They pay!",
            Thanks = "From up there you can see my house. I must mend the roof.",
            Goals = [Goal.Own("Residential", 4, level: 5)],
        },
        new(280, 2, "mentor", "A Seat for the Council")
        {
            Text = "The council has been meeting in the kitchen. Its decisions smell of onions. A larger hall, please. There is a Tome of Wisdom in it for you.",
            Thanks = "They have voted for longer lunches. Unanimously.",
            Goals = [Goal.Own("Townhall", 1, level: 3), Goal.Reach(3)],
            Extra = [Reward.Kit("tome_wisdom")],
        },
        new(290, 3, "witch", "What the Relics Whisper")
        {
            Text = "They murmur at night, those stones of yours. Build me an academy and I shall tell you what they say. Most of it is gossip.",
            Thanks = "One of them remembers a dragon. It owes him money.",
            Goals = [Goal.Own("MagicAcademy")],
        },
        new(300, 3, "witch", "Stir Until It Sings")
        {
            Text = "Prepare a spell. Two relics, a long spoon, and do not answer if it asks your name.",
            Thanks = "It sang! Slightly flat, but they all do at that age.",
            Goals = [Goal.Fetch(Role.Academy, 1)],
        },
        new(310, 3, "trader", "Finer Things")
        {
            Text = "Marble impresses builders. Crystal, scrolls and silk impress everybody else. Whichever your land favors, I shall take a crate of it.",
            Thanks = "Exquisite. I shall tell everyone it was my idea.",
            Goals = [Goal.Own("Crystal"), Goal.Own("Scrolls"), Goal.Own("Silk")],
            IsChoice = true,
        },
        new(320, 3, "general", "A Sword for Everybody")
        {
            Text = "The recruits share one helmet. On rainy days there are arguments. An armory would help.",
            Thanks = "One head, one helmet. We have reached the age of reason.",
            Goals = [Goal.Own("Armory")],
        },
        new(330, 3, "herald", "Hear Ye")
        {
            Text = "By order of the field and by courtesy of the mud: the tournament is open! Will your city stand up, or sit with the turnips?",
            Thanks = "Splendid! Wipe your face and bow to the left.",
            Goals = [Goal.Joust(3)],
            Secret = Reward.Portrait("herald"),
        },
        new(340, 3, "witch", "A Pinch of This")
        {
            Text = "The alchemist left a recipe on my door and ran. Let us see why he ran.",
            Thanks = "Ah. That is why.",
            Goals = [Goal.Craft(1)],
        },
        new(350, 3, "bard", "A Place for the Verses")
        {
            Text = "I have run out of fountains to praise. Give me a quiet corner where things grow, and I give you an ode.",
            Thanks = "Forty verses! The quiet corner is where the audience sleeps.",
            Goals = [Goal.Own("Culture3")],
        },
        new(360, 3, "mentor", "The Third Chapter's End")
        {
            Text = "Last night the whole town dreamed of the same tower. The baker has drawn it on a cake. We must learn how to build it before he sells it.",
            Thanks = "The cake was delicious. Now for the stone version.",
            Goals = [Goal.Reach(4)],
            Extra = [Reward.Of(Resources.Premium, 30)],
        },
        new(370, 4, "storyteller", "A Dream in Stone")
        {
            Text = "I have told the tale of that tower for forty years, child, and never known how it ends. Go and find out for me.",
            Thanks = "So that is how it ends. With a beginning. I ought to have guessed.",
            Goals = [Goal.Learn("wonders_1")],
            Extra = [Reward.Of("broken_shards", 20)],
            Secret = Reward.Portrait("storyteller"),
        },
        new(375, 4, "herald", "Packed for Everything")
        {
            Text = "Your fellowship wants to go on an adventure. They have thought of everything except setting out. Find out how it is done.",
            Thanks = "They have set out! They came back for the sandwiches, and set out again.",
            Goals = [Goal.Learn("adventures_s")],
        },
        new(380, 4, "general", "The Stair in the Clouds")
        {
            Text = "There is a staircase over the north field. It was not there at breakfast. Nobody came down, so we had better go up.",
            Thanks = "Polite people, up there. They want one to guess what they would like. My mule is the same.",
            Goals = [Goal.Climb(2)],
        },
        new(385, 4, "herald", "An Encore in the Mud")
        {
            Text = "The last time, your city fell into the mud with great dignity. The crowd would like to see it again. Or you could win.",
            Thanks = "They threw flowers! Some were still in the pot.",
            Goals = [Goal.Joust(6)],
        },
        new(390, 4, "mentor", "Seat of the Realm")
        {
            Text = "Envoys are coming. From three kingdoms! Let us have a hall they can write home about, and research enough to talk at dinner.",
            Thanks = "They wrote home. One of them moved in.",
            Goals = [Goal.Own("Townhall", 1, level: 6), Goal.Reach(5)],
            Extra = [Reward.Building("Culture3")],
        },
        new(400, 5, "trader", "Small and Costly")
        {
            Text = "Gems, elixir, magic dust! A fortune fits into one pocket. Wear trousers with good seams.",
            Thanks = "I feel taller. It may be the fumes.",
            Goals = [Goal.Own("Gems"), Goal.Own("Elixir"), Goal.Own("MagicDust")],
            IsChoice = true,
        },
        new(403, 5, "witch", "The Kettle Speaks")
        {
            Text = "I have had the same kettle since I was a girl. Yesterday it asked for a rise. Study it with me, before it talks to the spoons.",
            Thanks = "We have agreed on a new lid, and Sundays off.",
            Goals = [Goal.Learn("cauldron_s")],
        },
        new(406, 5, "bard", "Better Than Soup")
        {
            Text = "Every evening the whole town sits at home and looks into its soup. Give them something better to look at.",
            Thanks = "Not a seat left! Somebody brought soup.",
            Goals = [Goal.Own("Culture4")],
        },
        new(410, 5, "storyteller", "A Knock from Below")
        {
            Text = "Put your ear to the floor. Three knocks, and a cough. There is someone under this story who would like to come in.",
            Thanks = "Guests! Every good tale has guests in the middle.",
            Goals = [Goal.Reach(6)],
            Extra = [Reward.Of(Resources.Premium, 40)],
        },
    ];
}
