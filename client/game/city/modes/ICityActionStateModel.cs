using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

public interface ICityActionStateModel
{
    CityActionState? CurrentState { get; }

    ICityEntity? SelectedEntity { get; }

    /// <summary>As it was when it was chosen.</summary>
    ISpellItem? SelectedSpell { get; }
}
