using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

public interface ICityActionStateModelSetter
{
    bool AllowSelection { get; set; }

    bool AllowDeselection { get; set; }

    ICityEntity? RestrictSelectionToEntity { get; set; }

    ISpellItem? SelectedSpell { set; }

    /// <summary>For the interaction controller alone; everybody else asks through <see cref="CityChangeModeSignal"/>.</summary>
    void UpdateState(CityActionState mode);
}
