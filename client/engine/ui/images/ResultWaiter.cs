namespace Tessary.Client.Engine.Ui.Images;

/// <summary>Holds the answer to one request for a picture, so that a late answer to an earlier one goes nowhere.</summary>
public sealed class ResultWaiter
{
    public Sprite? LoadedImage { get; private set; }

    public void SetImage(Sprite? sprite) => LoadedImage = sprite;
}
