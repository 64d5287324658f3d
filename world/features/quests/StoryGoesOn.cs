namespace Tessary.World.Features;

/// <summary>The story's quests from chapter 6 on.</summary>
internal static class StoryGoesOn
{
    public static readonly QuestPlan[] Quests =
    [
        new(412, 6, "worker", "Mind Your Head")
        {
            Text = "The guests are here, and they have measured our doors. They laughed. Build them a gate of their own, low and very thick.",
            Thanks = "They are in! They have mended the stairs, the well and my hammer already.",
            Goals = [Goal.Own("DwarfPortal")],
        },
        new(415, 6, "general", "Forty Strong People")
        {
            Text = "A sergeant with a sausage says that he knows forty strong people. They want a camp, a contract and more sausage.",
            Thanks = "All forty have signed. One of them signed with the sausage.",
            Goals = [Goal.Own("MercenaryCamp")],
            Extra = [Reward.Of(Resources.Premium, 20)],
        },
        new(420, 6, "storyteller", "Lanterns in the Hedge")
        {
            Text = "The dwarves say they can see lights in the hedge. They also say it is none of their business. It may be yours. I have a Tome of Beauty for whoever looks.",
            Thanks = "Do not count them. I counted them, and they counted back.",
            Goals = [Goal.Reach(7), Goal.Expand(6)],
            Extra = [Reward.Kit("tome_beauty")],
        },
        new(422, 7, "bard", "Relatives of the Lute")
        {
            Text = "There is a very small lady sitting on my lute. She says that she has relatives. Build them a door, before they use my window.",
            Thanks = "Eight hundred relatives. They know all my songs, and sing them higher.",
            Goals = [Goal.Own("FairyPortal")],
        },
        new(425, 7, "herald", "The Bill for the Band")
        {
            Text = "The next festival is never far, and neither is the bill for the last one. Join in the fun, or go from door to door with a hat.",
            Thanks = "The bill is paid, the hat is full, and somebody has danced on it.",
            Goals = [Goal.Celebrate(5), Goal.Harvest(Role.Residence, 80)],
            IsChoice = true,
            Extra = [Reward.Pool("surprise")],
        },
        new(428, 7, "storyteller", "A Drum in the Hills")
        {
            Text = "Do you hear that, child? It has been coming nearer for three days. It is a drum, or somebody large with the hiccups. Have a chair ready.",
            Thanks = "They broke the chair. Then they built us a better one.",
            Goals = [Goal.Reach(8)],
            Extra = [Reward.Of(Resources.Premium, 30)],
        },
        new(430, 8, "general", "Borrowed Muscle")
        {
            Text = "Our new friends are loud, green and punctual for meals. I like them. Learn to work with them, before they learn to cook.",
            Thanks = "They cooked. We shall need a new pot. And a new kitchen.",
            Goals = [Goal.Learn("orcs_barracks")],
            Extra = [Reward.Of(Resources.Premium, 50)],
        },
        new(433, 8, "trader", "Sold by Weight")
        {
            Text = "The new neighbors buy everything by weight, including the scales. Trade away what you can while they are in the mood.",
            Thanks = "They paid in gold and carried me round the square. I had only asked for the gold.",
            Goals = [Goal.Trade(300)],
        },
        new(436, 8, "storyteller", "The Wood Clears Its Throat")
        {
            Text = "The trees have moved closer to the wall. Not much. Just enough to hear better. I think they would like to be asked something. Ask, and two Tomes of Trade are yours.",
            Thanks = "They said yes. It took them all afternoon.",
            Goals = [Goal.Reach(9)],
            Extra = [Reward.Kit("tome_trade", 2)],
        },
        new(437, 9, "witch", "Flowers That Hum")
        {
            Text = "There is something green in the air, and it will not keep. Plant a garden that catches it. Mine only catches cats.",
            Thanks = "It hums! In the same key as my kettle. They are very happy together.",
            Goals = [Goal.Own("ManaGarden")],
        },
        new(438, 9, "worker", "Water the Kitchen")
        {
            Text = "Somebody has planted a house, and it came up. The family loves it. Find out how it is done, and then what comes after it.",
            Thanks = "My own house has a bud. I have told it to take its time.",
            Goals = [Goal.Learn("residence_3"), Goal.Reach(10)],
            Extra = [Reward.Of(Resources.Premium, 30)],
        },
        new(440, 10, "witch", "Question One")
        {
            Text = "The sorcerers hold an examination. Question one: who is asking? I got it wrong twice. Study harder than I did. The prize is two Tomes of Wisdom.",
            Thanks = "Full marks! They have asked you to mark the others.",
            Goals = [Goal.Reach(11)],
            Extra = [Reward.Kit("tome_wisdom", 2)],
        },
        new(443, 10, "general", "Lessons at Dawn")
        {
            Text = "A very calm lady threw me over a hedge this morning. I have asked her to teach the recruits. She wants a training ground, and quiet.",
            Thanks = "They can all fly now. Landing comes next term.",
            Goals = [Goal.Own("TrainingGrounds")],
        },
        new(445, 11, "trader", "Breakfast for Everyone")
        {
            Text = "The halflings have invited all the neighbors, and now they are short of cooks, cups and chairs. Go round and lend a hand.",
            Thanks = "I was given three breakfasts. The fourth I had to ask for.",
            Goals = [Goal.Help(10)],
        },
        new(447, 11, "mentor", "Rain on the Cake")
        {
            Text = "We put all our tables in a row, and the last one stands out in a meadow. Now it rains on the cake. We need somebody who understands the weather.",
            Thanks = "They understand it perfectly. They are it.",
            Goals = [Goal.Reach(12)],
            Extra = [Reward.Of(Resources.Premium, 40)],
        },
        new(448, 12, "witch", "Not Yet House-Trained")
        {
            Text = "A flash of lightning followed me home, and it is not house-trained. I need spells. Any will do, if you hurry.",
            Thanks = "It sleeps in the stove now. I never knew how cold I had been.",
            Goals = [Goal.Fetch(Role.Academy, 4)],
        },
        new(449, 12, "storyteller", "Sand on the Doorstep")
        {
            Text = "Somebody walked through town last night, from the well to the bakery. The footprints are of sand, and there is none for a hundred miles. Follow them, child, for two Tomes of Beauty.",
            Thanks = "They only wanted bread. They left us a river for it.",
            Goals = [Goal.Reach(13)],
            Extra = [Reward.Kit("tome_beauty", 2)],
        },
        new(451, 13, "worker", "More Stairs")
        {
            Text = "The council has founded a second council. They only ever meet on the stairs, so now they want more stairs. Make the hall taller!",
            Thanks = "Both councils have resolved to slide down the banister.",
            Goals = [Goal.Own("Townhall", 1, level: 9)],
        },
        new(450, 13, "storyteller", "What the Wind Builds")
        {
            Text = "I am old enough to remember when this was a hall, a hut and a few trails. So are you. Sit with me a moment, and then go on.",
            Thanks = "There. You can hear it in the towers now.",
            Goals = [Goal.Reach(14)],
            Extra = [Reward.Of(Resources.Premium, 75)],
        },
        new(452, 14, "walter", "A Friend with a Key")
        {
            Text = "I built a friend, and it ticks! Now it wants a door, so that its own friends can come. I was never so proud, nor so short of springs.",
            Thanks = "Forty of them! They have tidied my workshop. I shall never find anything again.",
            Goals = [Goal.Own("Gr9_Portal")],
        },
        new(453, 14, "mentor", "Unanswered Letters")
        {
            Text = "The machines have sorted our post. We owe an answer to the dwarves, the fairies, a forest and somebody called Bob. Let us invite them all.",
            Thanks = "Everybody came! Bob is a very nice cloud.",
            Goals = [Goal.Reach(15)],
            Extra = [Reward.Of(Resources.Premium, 50)],
        },
        new(454, 15, "bard", "All the Best Teams")
        {
            Text = "All our old friends are in town, and each of them has the best team. I know how that ends: first in a tournament, and then in a song.",
            Thanks = "You won! Nothing rhymes with it, but I have sung it all the same.",
            Goals = [Goal.Joust(10)],
        },
        new(455, 15, "storyteller", "As Wet as They Say")
        {
            Text = "The guests have gone, and it is so quiet that you can hear the sea. I have never seen it. Is it as wet as they say? Tell me, and my Tome of Wisdom is yours.",
            Thanks = "It is. I have some in my shoe.",
            Goals = [Goal.Reach(16)],
            Extra = [Reward.Kit("tome_wisdom")],
        },
        new(456, 16, "trader", "Whatever Floats")
        {
            Text = "There is a ship at the jetty, and her captain buys whatever floats. Whatever sinks, he buys twice. Trade, friend, trade!",
            Thanks = "He has sailed, rather low in the water and very content.",
            Goals = [Goal.Trade(800)],
        },
        new(457, 16, "general", "A Lamp on the Water")
        {
            Text = "My sentries report a lamp on the water. Behind it is another, and behind that a whole road of them. Somebody expects us. I hate to be late.",
            Thanks = "We were early! They were still lighting the last one.",
            Goals = [Goal.Reach(17)],
            Extra = [Reward.Of(Resources.Premium, 60)],
        },
        new(458, 17, "walter", "A Box of Instructions")
        {
            Text = "At the night market I bought a box full of instructions. What for, they do not say. Craft something, and then we shall know!",
            Thanks = "It was a ladder. I had built the box from it.",
            Goals = [Goal.Craft(3)],
        },
        new(460, 17, "mentor", "The Thick Book")
        {
            Text = "Do you remember the book I bought? There are four chapters left in it. I begin to write smaller.",
            Thanks = "One more page. I have kept the good ink for it.",
            Goals = [Goal.Reach(18)],
            Extra = [Reward.Of(Resources.Premium, 100)],
        },
        new(461, 18, "worker", "A Floor for the Clouds")
        {
            Text = "The clouds need a floor. The spirits in the spire know how to lay one, but they want to be asked politely, and more than once.",
            Thanks = "As solid as fog. I have jumped on it. Once.",
            Goals = [Goal.Climb(6)],
        },
        new(462, 18, "mentor", "Somebody Waved Back")
        {
            Text = "From up here I can see a town just like ours. Somebody in it looks like me, and waved when I did. And has my slipper! Let us go and ask.",
            Thanks = "It was a misunderstanding. I have theirs.",
            Goals = [Goal.Reach(19)],
            Extra = [Reward.Of(Resources.Premium, 80)],
        },
        new(463, 19, "general", "Left, Right, Back to Front")
        {
            Text = "The regiment has met its reflection. Both sides saluted, and now neither will lower the hand first. Train me some fresh arms!",
            Thanks = "Our side gave in. So did theirs. I call that a victory.",
            Goals = [Goal.Fetch(Role.Barracks, 100)],
        },
        new(464, 19, "bard", "Not One of Mine")
        {
            Text = "I have written four hundred songs about this town. Yesterday somebody hummed one that is not mine. Whose hand must I shake? I pay three Tomes of Beauty.",
            Thanks = "It was everybody. My hand hurts.",
            Goals = [Goal.Reach(20)],
            Extra = [Reward.Kit("tome_beauty", 3)],
        },
        new(465, 20, "herald", "All Together Now")
        {
            Text = "The whole town is singing, and every street began at a different bar. Somebody has to teach them to sing together. Quickly, please.",
            Thanks = "The windows shook, and a cow joined in. Perfect pitch!",
            Goals = [Goal.Learn("chorus_s")],
        },
        new(466, 20, "mentor", "A Page for Luck")
        {
            Text = "I have counted again, and there is one more chapter in the book. The binder says that he put it in for luck. Shall we see what it says?",
            Thanks = "Nothing yet. How lovely! We are to write it ourselves.",
            Goals = [Goal.Reach(21)],
            Extra = [Reward.Of(Resources.Premium, 100)],
        },
        new(467, 21, "trader", "The Sum That Comes Out")
        {
            Text = "They want a market that everybody leaves with more than they brought. I cannot make the sum come out. Build it, and we shall see.",
            Thanks = "It comes out! I have checked it nine times, and now I own a goat.",
            Goals = [Goal.Own("GrandMarket")],
        },
        new(470, 21, "mentor", "The Last Chapter")
        {
            Text = "Every road on the map leads here now, and the soup has long been wiped away. Write the last chapter with me. Take your time.",
            Thanks = "And they all lived happily, and somebody still had to collect the coins. Thank you, dear friend.",
            Goals = [Goal.Learn("work_s"), Goal.Learn("residence_5")],
            Extra = [Reward.Of(Resources.Premium, 200), Reward.Building("Culture4")],
        },
    ];
}
