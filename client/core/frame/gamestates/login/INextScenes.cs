namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>The scenes that a login leads to.</summary>
public interface INextScenes
{
    /// <summary>For the time before they can be loaded, in which there is little else to do.</summary>
    void Prepare();
}
