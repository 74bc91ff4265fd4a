/*
 * Sets the parameters and layer weights of one animator, obtained by name from
 * IModelInterface.GetAnimatorInterface; only layer weights can be read back.
 */
namespace Lumo.Engine.Models;

/// <summary>One animator of a model.</summary>
public interface IAnimatorInterface
{
    void SetTrigger(string name);
    void SetBool(string name, bool value);
    void SetInt(string name, int value);
    void SetFloat(string name, float value);
    float GetLayerWeight(string name);
    void SetLayerWeight(string name, float value);
}
