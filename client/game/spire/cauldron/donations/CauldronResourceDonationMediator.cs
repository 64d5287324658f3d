/*
 * Lets the player pick a resource from a dropdown and convert it into witch points with a button.
 * Setup hooks up the controls and requests the data; they stay locked until
 * CauldronResourceDonationDataUpdatedSignal arrives. A click on the button runs Convert, which
 * changes the local amounts and prices at once and restarts a cooldown. SendConversions then
 * reports the collected clicks as one number, when the cooldown ends, the selection changes, the
 * owner calls ConfirmCurrentConversions or the object is destroyed. The selected index, the
 * counters and the cooldown routine are shared by these steps.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>Exchanges resources for witch points. Several clicks are collected and sent to the server together.</summary>
public sealed class CauldronResourceDonationMediator : SceneObjectWithSignalSubscriber
{
    private const float CONVERSION_COOLDOWN_DURATION = 1;

    [Wired] private readonly Dropdown resourceDropdown = null!;
    [Wired] private readonly Image selectedResourceImage = null!;
    [Wired] private readonly Text resourceAmountText = null!, witchPointAmountText = null!;
    [Wired] private readonly SimpleButtonComponent convertButton = null!;
    [Wired] private readonly Template flyingWitchPointTemplate = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IResourceModelFaker faker = null!;
    [Inject] private readonly ICauldronResourceDonationDataProvider donations = null!;
    [Inject] private readonly ICauldronResourceDonationManipulator manipulator = null!;
    [Inject] private readonly GetCauldronResourceDonationDataUpdateCommand getData = null!;
    [Inject] private readonly CauldronResourceDonationCommand donate = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;
    [Inject] private readonly ISettings settings = null!;

    /// <summary>
    /// currentAmountOfConversions and convertedWitchPoints cover the clicks that are not sent yet,
    /// and are reset together in DropConversions.
    /// </summary>
    private int promisedWitchPointAmount, currentlySelectedResourceIndex, currentAmountOfConversions, convertedWitchPoints;
    private Routine? confirmation;

    /// <summary>
    /// Null when the index lies outside the list, for example while the list is still empty.
    /// </summary>
    private ResourceType? SelectedResourceType =>
        donations.GetAvailableResourceTypes().ElementAtOrDefault(currentlySelectedResourceIndex);

    /// <summary>
    /// Call it once, because a second call would subscribe OnUpdateSelectedResource again.
    /// </summary>
    public void Setup()
    {
        resourceDropdown.ValueChanged += OnUpdateSelectedResource;
        convertButton.OverwriteOnClickListener(Convert);
        RequestDataUpdate();
    }

    /// <summary>Sends the player's latest conversions to the server.</summary>
    public void ConfirmCurrentConversions()
    {
        // Must come before SendConversions, which resets the total. Rewards of 10, 10 and 9 fly
        // off as one "+29".
        if (currentAmountOfConversions > 0)
            fly.Execute(new UIFlyingBlimpParameter(flyingWitchPointTemplate, witchPointAmountText.Node)
            {
                Target = FlyingBlimpTargetEnum.CauldronWitchPointsCounter,
                IconSprite = sprites.GetSpriteForResource(ResourceType.WITCH_POINTS),
                BlimpText = $"+{convertedWitchPoints}",
            });
        SendConversions();
    }

    protected override void OnDestroy()
    {
        // Clicks still in their cooldown have already changed the local amounts, so they are sent
        // here too, without the flying icon.
        SendConversions();
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(CauldronResourceDonationDataUpdatedSignal dataUpdated) =>
        Subscribe(dataUpdated, OnResourceConverterDataUpdate);

    private void RequestDataUpdate()
    {
        convertButton.DeactivateButton();
        resourceDropdown.Interactable = false;
        getData.Execute();
    }

    private void OnResourceConverterDataUpdate()
    {
        UpdateDropdown();
        UpdateAmountTextsAndButton();
        DropConversions();
    }

    private void UpdateDropdown()
    {
        // Keeps the order of GetAvailableResourceTypes, since SelectedResourceType uses the
        // dropdown's index on that list.
        resourceDropdown.Options = donations.GetAvailableResourceTypes().ConvertAll(resources.GetResourceNameForResourceType);
        resourceDropdown.Interactable = resourceDropdown.Options.Count > 0;
    }

    private void UpdateAmountTextsAndButton()
    {
        var type = SelectedResourceType;
        selectedResourceImage.Node.SetActive(type is not null);
        if (type is null)
        {
            resourceAmountText.Text = "";
            witchPointAmountText.Text = "";
            convertButton.DeactivateButton();
            return;
        }

        // Kept for Convert, so that a click credits the reward shown here.
        promisedWitchPointAmount = donations.GetCurrentConversionReward();
        var cost = donations.GetResourceCost(type);
        var isEnough = resources.HasEnoughResourceFor(type, cost);
        var colors = settings.GetFontColors() ?? new FontColors();
        selectedResourceImage.Sprite = sprites.GetSpriteForResource(type);
        resourceAmountText.Text = cost.AsFormattedAmount();
        resourceAmountText.Color = isEnough ? colors.Dark : colors.Negative;
        witchPointAmountText.Text = promisedWitchPointAmount.AsFormattedAmount();
        convertButton.SetButtonActive(isEnough);

        // `Topic.Set` makes the button ignore clicks for a moment, so that nobody accepts a changed price by accident.
        Topic.Set(convertButton.Node, (type, cost));
    }

    private void Convert()
    {
        if (SelectedResourceType is not { } type)
            return;
        var reward = promisedWitchPointAmount;
        // The cost is read before the count goes up, because IncrementResourceConversionCount
        // recalculates it for the next donation.
        faker.DeductResource(type, donations.GetResourceCost(type));
        faker.AddResource(ResourceType.WITCH_POINTS, reward);
        convertedWitchPoints += reward;
        manipulator.IncrementResourceConversionCount(type);
        currentAmountOfConversions++;
        UpdateDropdown();
        UpdateAmountTextsAndButton();
        // A further click starts the wait afresh: clicks at 0, 0.6 and 1.2 seconds go out together
        // at about 2.2 seconds, as 3 conversions.
        confirmation?.Stop();
        confirmation = StartRoutine(ConfirmConversionAfterCooldown());
    }

    private IEnumerator ConfirmConversionAfterCooldown()
    {
        yield return new WaitForSeconds(CONVERSION_COOLDOWN_DURATION);
        ConfirmCurrentConversions();
    }

    private void OnUpdateSelectedResource(int index)
    {
        // Must run before the index changes, because SendConversions reads the selected type.
        // Otherwise the collected clicks would be reported for the newly chosen resource.
        ConfirmCurrentConversions();
        currentlySelectedResourceIndex = index;
        UpdateAmountTextsAndButton();
    }

    private void SendConversions()
    {
        // The lambda reads currentAmountOfConversions when it runs, so the counters are reset only
        // after Attempt has been called.
        if (currentAmountOfConversions > 0 && SelectedResourceType is { } type)
            Attempt(() => donate.Execute(type, currentAmountOfConversions), RequestDataUpdate);
        DropConversions();
    }

    private void DropConversions()
    {
        confirmation?.Stop();
        currentAmountOfConversions = 0;
        convertedWitchPoints = 0;
    }
}
