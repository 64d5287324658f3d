/*
 * Follows buildings with unusual windows in the advanced city: one that expires, one that is
 * reached through a button, and two whose product is switched by toggles. Each test makes its own
 * Visit and disposes of it at the end. They act through the window or the map selection, wait for
 * the world's answers, and then compare what the window shows with what the building does.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Switching;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;

namespace Tessary.Client.Tests.Game;

/// <summary>Buildings that lose their power, and such as can be switched between products.</summary>
public sealed class SpecialBuildingTests
{
    [Fact]
    public void A_fair_works_through_its_window_until_its_days_are_over()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        var fair = visit.Find(CityEntityType.EXPIRING, each => each.CityEntityConfig.BaseEntityName.EndsWith("Fair"));

        visit.Open(fair);
        Assert.Equal(["Production", "Upgrade"], visit.Tabs);
        Assert.True(player.Reads("Expires in"));
        visit.Photograph("fair-idle");
        player.Click("Produce0");
        visit.SeeNoWindow();
        mayor.AwaitAnswers();
        visit.Open(fair);
        visit.Photograph("fair-producing");
        visit.Close();

        // Six days are 518,400 seconds, enough for both the production and the fair to run out.
        mayor.Wait(6 * 24 * 3600);
        mayor.AwaitAnswers();
        // The finished production is collected before the window opens again, so that the tabs
        // seen below are those of an expired fair at rest.
        mayor.Collect(fair);
        mayor.AwaitAnswers();
        Assert.True(mayor.Get<IEffectsModelDataProvider>().IsCityEntityExpired(fair));
        visit.Open(fair);
        Assert.Equal(["Overview", "Upgrade"], visit.Tabs);
        Assert.True(player.Reads("Expired"));
        visit.Photograph("fair-expired");
    }

    [Fact]
    public void A_wishing_well_has_a_button_instead_of_a_window_that_opens_by_itself()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        var well = visit.Find(CityEntityType.EXPIRING, each => each.CityEntityConfig.BaseEntityName.Contains("Wishing_Well"));
        // Another window may open after one has been closed, so each round closes what is there,
        // lets a second pass and looks again.
        player.Until(() =>
        {
            mayor.Get<CloseAllDialogsCommand>().Execute();
            mayor.Client.Host.RunFor(1);
            return player.Window is null;
        });

        mayor.Get<CitySelectEntityCommand>().Execute(well);
        var buttons = mayor.Client.Find<CityEntityButtonsMediator>();
        // Single requires that exactly one button is active; hidden ones in the same tree do not
        // count.
        var button = Assert.Single(
            buttons.Node.GetAllInChildren<BuildingButtonComponent>(), each => each.Node.IsActiveInHierarchy);
        mayor.Client.Host.Click(button);

        player.See(DialogConstants.WishingWell);
        Assert.True(player.Reads("A Handful of Wishes"));
        // Selecting nothing takes the buttons away, and two frames are run before that is checked.
        mayor.Get<CitySelectEntityCommand>().Execute(null);
        mayor.Client.Host.RunFrames(2);
        Assert.False(buttons.IsAlive());
    }

    [Fact]
    public void A_college_changes_its_work_only_after_a_question_and_keeps_it_when_that_is_denied()
    {
        using var visit = new Visit();
        var (mayor, player) = (visit.Mayor, visit.Player);
        var college = mayor.First(CityEntityType.CULTURE_RESIDENTIAL);

        visit.Open(college);
        visit.Photograph("college");
        Choose(2);
        player.See(DialogConstants.ConfirmationPopup);
        player.Click("cancel");
        // Both sides are checked: after the refusal the toggle must have jumped back to 1, and the
        // product must never have changed.
        Assert.Equal((1, 1), (Chosen(), college.CurrentProduct!.OptionId));

        Choose(2);
        player.Click("accept");
        mayor.AwaitAnswers();
        Assert.Equal((2, 2), (Chosen(), college.CurrentProduct!.OptionId));

        // A production that has hardly begun is not worth a question.
        Choose(3);
        mayor.AwaitAnswers();
        Assert.Equal((3, 3), (Chosen(), college.CurrentProduct!.OptionId));
        mayor.ExpectTheWorldToAgree();

        // The toggles are looked up on each call, so that no reference to a replaced view is kept.
        Toggle[] Toggles() =>
            [.. mayor.Client.Find<SwitchProductionCityEntityComponent>().Node.GetAllInChildren<Toggle>()];

        // Options count from 1 and the array from 0, so Choose(2) clicks the toggle at index 1.
        void Choose(int option) => mayor.Client.Host.Click(Toggles()[option - 1].Node);

        // If no toggle is on, FindIndex returns -1 and the result is 0, which matches no option.
        int Chosen() => Array.FindIndex(Toggles(), toggle => toggle.IsOn) + 1;
    }

    [Fact]
    public void The_picture_of_a_product_explains_it_whatever_is_being_made()
    {
        using var visit = new Visit();
        visit.Open(visit.Find(CityEntityType.EXPIRING, each => each.CityEntityConfig.BaseEntityName.EndsWith("Caravan")));
        var toggles = visit.Mayor.Client.Find<SwitchProductionCityEntityComponent>()
            .Node.GetAllInChildren<SwitchProductionToggle>();
        // The click goes to the button inside the toggle, not to the toggle itself, which would
        // choose the product.
        visit.Mayor.Client.Host.Click(toggles.Last().Node.GetInChildren<Button>()!.Node);
        visit.Player.Until(() => visit.Player.Reads("Silk production"));
        visit.Photograph("caravan");
    }
}
