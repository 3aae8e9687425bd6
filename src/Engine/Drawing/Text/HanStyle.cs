namespace Ostrelle.Engine;

/// <summary>The same character is drawn differently in these places.</summary>
public enum HanStyle { Japanese, Korean, Simplified, Traditional }
