/*
 * Extends the read access to the display mode with whether that mode has been initialized.
 */
namespace Tessary.Client.Game.City.Views.Flat;

public interface ICityDisplayModelGetter : ICityDisplayModelDataProvider
{
    bool HasFlatViewDisplayModeBeenInitialized();
}
