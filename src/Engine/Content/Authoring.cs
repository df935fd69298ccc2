namespace Quarn.Engine;

/// <summary>Content may set this field or property, and a copy of its node takes it along. All else is run-time state.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute;

/// <summary>A value that content may write as one text: a drawing's or a sound's name, say.</summary>
public interface IFromText<TSelf> where TSelf : IFromText<TSelf>
{
    /// <exception cref="ContentException">The text names nothing.</exception>
    static abstract TSelf FromText(string text, ContentLibrary content);
}

/// <summary>A component, asset or record that can tell an author what is wrong with it.</summary>
public interface IChecksContent
{
    /// <summary>
    /// Called by the content builder on things that were never awake: fields and references are set, but no hook has run.
    /// </summary>
    void CheckContent(Action<string> complain);
}

/// <summary>A component that needs a number in its scene which stays the same for good.</summary>
public interface ISceneNumbered
{
    /// <summary>
    /// Called while the scene is read, on the node that copies are made from, so store both values in authored fields.
    /// </summary>
    void TakeSceneNumber(string sceneTitle, uint number);
}
