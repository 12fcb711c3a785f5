using System;

namespace Engine.UI;

/// <summary>Takes the back key for its object, as long as that is active and nothing lies above it.</summary>
public sealed class BackAction(Action goBack) : Component, IBackHandler
{
    public bool IsOverlay { get; init; }

    public void OnBack() => goBack();
}
