/*
 * Switches one deployment place between a squad, a plus sign and nothing. All three states go
 * through Show, so the squad panel and the plus sign are never active together. The remove button
 * hands the last squad that was set to the callback.
 */
namespace Tessary.Client.Game.Army.Battles;

/// <summary>Shows a squad that was chosen for the battle, a plus sign for the next free place, or nothing.</summary>
public sealed class DeployedUnitSlotMediator : Component
{
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly Button removeButton = null!;
    [Wired] private readonly Node plusSign = null!, unitPanel = null!;
    [Wired] private readonly UnitClassMediator unitClassMediator = null!;
    [Wired] private readonly HealthBarView unitHealthBarView = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    private ISquad? shown;
    private Action<ISquad>? onSquadClicked;

    public void SetOnSquadClickedCallback(Action<ISquad> callback) => onSquadClicked = callback;

    public void SetSquad(ISquad squad, int maximumSquadSize)
    {
        shown = squad;
        unitImage.Sprite = unitSprites.GetSpriteForUnit(squad.UnitConfig);
        unitClassMediator.SetUnitConfig(squad.UnitConfig);
        // 30 units of at most 40 give 0.75. The Max prevents a division by zero.
        var fill = (float)squad.UnitsNum / Math.Max(maximumSquadSize, 1);
        unitHealthBarView.SetValue(fill);
        // The bar is hidden for a full squad.
        unitHealthBarView.Node.SetActive(fill < 1);
        Show(unitPanel);
    }

    public void EnablePlusSign() => Show(plusSign);

    public void Hide() => Show(null);

    /// <summary>
    /// Squad and callback are read at the click, so both can be replaced later without a new
    /// handler.
    /// </summary>
    protected override void OnStart() => removeButton.Clicked += () => onSquadClicked?.Invoke(shown!);

    private void Show(Node? part)
    {
        unitPanel.SetActive(part == unitPanel);
        plusSign.SetActive(part == plusSign);
    }
}
