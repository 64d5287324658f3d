namespace Tessary.Client.Game.City.Views.Flat;

public interface ICityDisplayModelDataProvider
{
    /// <summary>
    /// Whether the full view is chosen, which shows whole buildings. The flat view shows only footprints while the
    /// player builds, moves or sells something.
    /// </summary>
    bool IsInFullView();
}

public interface ICityDisplayModelGetter : ICityDisplayModelDataProvider
{
    bool HasFlatViewDisplayModeBeenInitialized();
}

public interface ICityDisplayModelSetter
{
    void SetFullView(bool isInFullView);

    void ToggleMoveModeDisplay();
}

public sealed class CityDisplayModel(CityDisplayChangedSignal.Trigger changed, InitializedFlatViewModeSignal.Trigger initialized)
    : InvalidatableModel, ICityDisplayModelGetter, ICityDisplayModelSetter
{
    private bool isFlatModeInitialized, fullView = true;

    public bool IsInFullView() => fullView;

    public bool HasFlatViewDisplayModeBeenInitialized() => isFlatModeInitialized;

    public void ToggleMoveModeDisplay() => SetFullView(!fullView);

    public void SetFullView(bool isInFullView)
    {
        if (!isFlatModeInitialized)
            initialized.Fire();
        isFlatModeInitialized = true;
        fullView = isInFullView;
        changed.Fire();
    }

    public override void Invalidate()
    {
        isFlatModeInitialized = false;
        fullView = true;
    }
}
