namespace Tessary.Client.Engine.Input;

/// <summary>The gestures on the maps.</summary>
public interface IInputController
{
    /// <summary>Switches them off or on for one owner, from the next frame. They work while no owner has them off.</summary>
    void SetActive(bool active, object owner);
}
