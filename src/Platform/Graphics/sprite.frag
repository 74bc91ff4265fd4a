in vec3 texel;
in vec4 paint;

uniform sampler2DArray picture;

#ifdef COLOUR
flat in mat3 colour;
flat in vec3 added;
flat in float cover;
flat in vec3 inked;
#endif

out vec4 result;

#ifdef SPECIAL
#include special
#endif

void main() {
#ifdef SPECIAL
    vec4 c = special(texel);
#else
    vec4 c = texture(picture, texel);
#endif
#ifdef MASK
    if (c.a * paint.a < 0.5) discard;
#endif
#ifdef COLOUR
    // Colours stay multiplied by alpha all the way: each step is linear, and clamping to alpha ends it.
    float alpha = c.a * paint.a;
    // What is added falls on what is bright: ink stays ink.
    float lit = clamp(dot(c.rgb, vec3(0.468, 1.573, 0.159)) - 0.2 * c.a, 0.0, c.a) * paint.a;
    result = vec4(clamp(colour * c.rgb * paint.rgb + added * lit + inked * c.a, 0.0, alpha), alpha * cover);
#else
    result = c * paint;
#endif
}
