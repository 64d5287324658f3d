using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Hud.Offers;

/// <summary>
/// Reminds new players to choose a name. Once the barracks are researched, reminds guests to choose a password.
/// </summary>
public sealed class OfferHudMediatorAccountCreation : AbstractHUDElement
{
    private const string BARRACKS_ID_HUMAN = "M_Humans_Barracks_1", BARRACKS_ID_ELVES = "M_Elves_Barracks_1";
    private const string BARRACKS_TECH_ID_HUMAN = "humans_barracks_s", BARRACKS_TECH_ID_ELVES = "elves_barracks_s";

    [Wired] private readonly RaceNotificationMediator playerNameNotification = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;
    [Inject] private readonly IAccountModelDataProvider account = null!;
    [Inject] private readonly ICityResearchDataProvider research = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    public override int ZOrdering => 4100;

    private bool IsHuman => player.Race == Race.Humans;

    [Inject]
    private void Initialize(
        ITutorialModelDataProvider tutorial,
        TutorialFinishedSignal tutorialFinished,
        AccountUserChangedSignal userChanged,
        AccountUserRegisteredSignal registered,
        TechTreeTechnologyUnlockedSignal technologyUnlocked)
    {
        Subscribe(tutorialFinished, OfferName);
        Subscribe(registered, Withdraw);
        Subscribe(userChanged, _ =>
        {
            Withdraw();
            OfferPassword();
        });
        Subscribe(technologyUnlocked, technology =>
        {
            if (technology.Id == (IsHuman ? BARRACKS_TECH_ID_HUMAN : BARRACKS_TECH_ID_ELVES))
                OfferPassword();
        });
        if (!tutorial.ShouldStartTutorial)
            OfferName();
        OfferPassword();
    }

    private void OfferName()
    {
        if (player.IsNameChangeable)
            Offer(this._("Your name"), DialogConstants.CreateUsername);
    }

    private void OfferPassword()
    {
        if (configs.GetCityEntityConfigForEntityId(IsHuman ? BARRACKS_ID_HUMAN : BARRACKS_ID_ELVES) is { } barracks
            && research.IsEntityResearched(barracks) && !player.IsNameChangeable && account.IsGuest())
            Offer(this._("Register"), DialogConstants.CreatePassword);
    }

    private void Offer(string caption, Dialog window)
    {
        playerNameNotification.Setup(caption, () => openDialog.Execute(window));
        playerNameNotification.Node.SetActive(true);
    }

    private void Withdraw() => playerNameNotification.Node.SetActive(false);
}
