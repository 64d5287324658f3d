/*
 * Changes the display mode, apart from the interfaces that only read it.
 */
namespace Tessary.Client.Game.City.Views.Flat;

public interface ICityDisplayModelSetter
{
    void SetFullView(bool isInFullView);

    void ToggleMoveModeDisplay();
}
