namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>The scenes that a login leads to.</summary>
public interface INextScenes
{
    /// <summary>
    /// Reads the files of these scenes in advance, during the login or race selection, so that the scenes load faster later.
    /// </summary>
    void Prepare();
}
