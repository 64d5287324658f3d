using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed record BuildingSlotButtonConfiguration(
    bool ShouldActivateButton, ButtonStyleType ButtonStyle, Sprite? ButtonIcon, string ButtonText, Action ButtonOnClickHandler);
