/*
 * Checks that collecting asks first when something does not fit, and that one of the two callbacks
 * then runs, exactly once.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class StoragePopupTests : ModelTest
{
    [Theory]
    [InlineData("money 10", null, "collected")]
    [InlineData("money 11", "accept", "collected")]
    [InlineData("money 11", "cancel", "left")]
    public void What_does_not_fit_is_collected_only_after_asking(string amounts, string? button, string expected)
    {
        // Ten more reach the cap of 100 exactly and need no question, while eleven do.
        Hold("money 90", caps: "money 100");
        var heard = new List<string>();

        Client.Get<IStoragePopupHandler>().Collect(Amounts(amounts), () => heard.Add("collected"), () => heard.Add("left"));
        if (button is not null)
        {
            Client.Host.RunFor(1);
            // While the popup waits for an answer, neither callback may have run.
            Assert.Empty(heard);
            Client.Host.Click(Client.Stage.Scenes.FindAll<Button>().Single(each => each.Node.Name == button));
        }

        Assert.Equal([expected], heard);
    }
}
